using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>Where a level is better crossed than on the shortest way: the <see cref="TrailArrow"/> leads here first, until the player has got past it. It looks where he goes on.</summary>
public sealed class Detour : Component
{
    /// <summary>Metres before it at which he sees himself how it goes on.</summary>
    const float InSight = 4;

    /// <summary>The one that lies before the player; null if there is none.</summary>
    public static Vector3? Next => Scene.Find<Detour>()?.Object.Position;

    protected override void OnFixedUpdate()
    {
        if (NetTankBody.Player is { } player && Object.PointToLocal(player.Object.Position).Z > -InSight)
            Object.Destroy();
    }
}
