using Game.Battle.Levels;
using Game.Combat;

namespace Game.Battle.Chapters.E6;

/// <summary>A cube that swims: in high water it comes to the player, who only has to wait.</summary>
sealed class Adrift : VComponent
{
    /// <summary>Metres per second, and metres of water.</summary>
    const float Pace = 1.5f, Deep = 0.3f;

    Basin Basin => field ??= Scene.Find<Basin>()!;

    protected override void OnFixedUpdate()
    {
        if (CubeBonus.gotCubeBonus)
            return;
        var here = Object.Position with { Y = Math.Max(0, Basin.Height) };
        if (Basin.Height > Deep && NetTankBody.Player is { } player)
            here += ((player.Object.Position - here) with { Y = 0 }).Normalised() * (Pace * Time.Step);
        Object.Position = here;
    }
}
