using Game.Ai.Trees;
using Game.Combat;

namespace Game.Ai.Behaviours;

/// <summary>
/// Chooses the place where its enemy stands, and fires there once it has warned him: he may be gone by then, or somebody else may have come. Until then it does nothing else.
/// Of several only one does so at a time: nobody has to look everywhere at once.
/// </summary>
public sealed class BTFireAtMark : BTBehaviour
{
    float rest;

    /// <summary>Seconds from a shot until it takes aim again.</summary>
    public float pause { get; init; }

    protected override void OnEndBehaviour() => (btTankController.Mark, btTankController.ShotIn) = (null, null);

    protected override bool UpdateBehaviour()
    {
        var mind = btTankController;
        rest -= Time.Step;
        if (mind.Mark == null && rest <= 0 && mind.HasAimed && mind.Opening is { } opening && mind.AIFinisheCD() && !IsAnybodyAiming())
            (mind.Mark, mind.ShotIn) = (mind.target!.Center + opening, mind.Warning);
        if (mind.Mark is not { } mark)
            return true;
        mind.HoldsStill = true;
        mind.AIRotateTowrads((mark - mind.Object.Position).XZ_To_Vector2());
        if ((mind.ShotIn -= Time.Step) > 0)
            return false;
        mind.TankBody!.AIRequestFireAt(mark);
        (mind.Mark, mind.ShotIn, rest) = (null, null, pause);
        return true;
    }

    static bool IsAnybodyAiming() => BaseLifeObject.LifeObjectsPool.Exists(static life => life.hp > 0 && life.Object.Find<BTTankController>() is { Mark: not null });
}
