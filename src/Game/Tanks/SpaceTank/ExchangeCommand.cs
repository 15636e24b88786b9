namespace Game.Tanks.SpaceTank;

/// <summary>With whom the Saucer changes places. The server adds where each of them will stand, and how.</summary>
/// <param name="targetNetId">His number, or <see cref="Thing"/>.</param>
/// <param name="targetPos">Where the Saucer goes.</param>
/// <param name="selfPos">Where he goes.</param>
[Wire]
public partial record struct ExchangeCommand(uint targetNetId, Vector3 targetPos, Quaternion targetRot, Vector3 selfPos, Quaternion selfRot)
{
    /// <summary>Something that only this device knows, such as a crate of a level.</summary>
    public const uint Thing = 9999;
}
