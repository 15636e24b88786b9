namespace GameServer;

/// <summary>How many accounts a place may begin in an hour: enough for a whole school behind one address, and too few to fill the disk.</summary>
sealed class NewcomerLimit
{
    public const int MostInAnHour = 100;

    readonly Dictionary<string, int> newcomers = [];
    double hour = double.MinValue;

    /// <summary>Counts a new player, and says whether he may come in.</summary>
    public bool Allows(string place)
    {
        if (Time.RealNow >= hour + 3600)
        {
            hour = Time.RealNow;
            newcomers.Clear();
        }
        return (newcomers[place] = newcomers.GetValueOrDefault(place) + 1) <= MostInAnHour;
    }
}
