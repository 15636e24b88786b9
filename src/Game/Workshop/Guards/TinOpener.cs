using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Turrets;

namespace Game.Workshop.Guards;

/// <summary>
/// The bull of a map: its heavy shells tear whole biscuit tins open, which stop all others. It takes its time to aim, and fires at whoever stands right behind a tin,
/// too. So one is let through where one wants, and had better step aside.
/// </summary>
sealed class TinOpener : VComponent
{
    /// <summary>What its shells have to get through tin, and the seconds for which everybody sees whom it means.</summary>
    public const int Penetration = 20;
    public const float Aiming = 1.1f;

    /// <summary>So near it hears who is behind a tin, in metres.</summary>
    const float Earshot = 8;

    /// <summary>So near to him a shell has passed whoever has stepped aside, in metres.</summary>
    const float Narrow = 3;

    protected override void OnStart() => Object.FindBelow<BaseTurret>()?.ReachThroughTins = Earshot;

    /// <summary>One of its shells has opened a tin. Olé, if it was meant for the player, and he stands before that and laughs!</summary>
    public void Cheer(Vector3 tin)
    {
        if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } player)
            return;
        var (way, to) = ((tin - Object.Position).XZ_To_Vector2(), (player.Object.Position - Object.Position).XZ_To_Vector2());
        var share = Vector2.Dot(to, way) / way.LengthSquared(); // of its flight, until it was beside him
        if (share is < 0 or > 1 || Vector2.Distance(to, way * share) > Narrow)
            return;
        GameTipsPool.ShowGameTip(Localization.Get("dodged_bull"), positive: true);
        Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(player.Object.Position));
    }
}
