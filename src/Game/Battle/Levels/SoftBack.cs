using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>It pays to get behind this tank: there one hit does the work of five.</summary>
public sealed class SoftBack : Component
{
    const float Factor = 5;

    /// <summary>How far to the side "behind" reaches: the cosine of the angle to its tail.</summary>
    const float Wide = 0.35f;

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    protected override void OnFixedUpdate()
    {
        if (BaseCampObject.localCampObject is { } player)
            Tank.InjuryFactor = Vector3.Dot((player.Object.Position - Object.Position).Normalised(), Object.Forward) < -Wide ? Factor : 1;
    }
}
