namespace Game.Combat.Surroundings;

/// <summary>Goes back to how it was at the beginning, when a tank starts anew beside it.</summary>
public interface IResetSelf : IMortal
{
    void ResetSelf();
}
