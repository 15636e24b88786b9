using Game.Battle.Levels;

namespace Game.Battle.Chapters.E6;

/// <summary>A cube that is as light as a feather: it lies where nobody gets, until a <see cref="Dryer"/> draws it in. A short breath only lifts it.</summary>
sealed class Windborne : VComponent
{
    /// <summary>Seconds in the air, and the share of the way from which there is no going back.</summary>
    const float Flight = 4.5f, Lost = 0.4f;

    /// <summary>Metres that it rises, and that it sways.</summary>
    const float High = 2.5f, Sway = 0.5f;

    Vector3 from;
    float flown;

    Dryer Dryer => field ??= Scene.Find<Dryer>()!;
    Headwind Wind => field ??= Scene.Find<Headwind>()!;

    protected override void OnStart() => from = Object.Position;

    protected override void OnFixedUpdate()
    {
        if (CubeBonus.gotCubeBonus || flown is 0 or 1 && !Wind.IsBlowing)
            return;
        flown = Math.Clamp(flown + (Wind.IsBlowing || flown > Lost ? 1 : -1) * Time.Step / Flight, 0, 1);
        var (air, time) = (flown * (1 - flown), (float)(Time.Now % 1000));
        Object.Position = Vector3.Lerp(from, Dryer.Object.PointToWorld(Dryer.Intake), Ease.Smooth(flown))
            + air * new Vector3(4 * Sway * MathF.Sin(time * 3), 4 * High, 4 * Sway * MathF.Cos(time * 2.3f));
    }
}
