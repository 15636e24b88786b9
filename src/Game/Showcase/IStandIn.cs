namespace Game.Showcase;

/// <summary>Stands where something else will be that comes only with a battle. On pictures, one sees that.</summary>
public interface IStandIn
{
    /// <summary>Its template, if there is something.</summary>
    string? NetPath { get; }
}
