namespace Game.Data.Storage;

/// <summary>What the codes of one campaign give.</summary>
public sealed class DBData_ExcodeConfig
{
    public int id;

    /// <summary>A <see cref="MarketChannelType"/>.</summary>
    public int channel;

    /// <summary>The kind of the reward.</summary>
    public string get_type = "";

    /// <summary>The reward.</summary>
    public string content = "";

    /// <summary>How often the codes can be used.</summary>
    public int count;
    public DateTime date_deadline;
}
