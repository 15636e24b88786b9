using Game.Battle.Levels;
using Game.Battlefield.Ballroom;
using Game.Combat;

namespace Game.Battle.Chapters.E4;

/// <summary>How the ball ends. Without its king no beam burns any more; and when all his knights are gone too, the room whirls, and everybody jumps for joy.</summary>
sealed class Gala : VComponent
{
    /// <summary>Bursts of paper, and seconds from one to the next.</summary>
    const int Bursts = 14;
    const float Pause = 0.28f;

    /// <summary>Metres from the player.</summary>
    const float Near = 2.5f, Far = 7;

    protected override void OnEnable() => BaseLifeObject.onDeadGlobal += OnDead;
    protected override void OnDisable() => BaseLifeObject.onDeadGlobal -= OnDead;

    /// <remarks>The referee hears of it at the same moment, perhaps later.</remarks>
    void OnDead(BaseLifeObject life)
    {
        if (life == BaseCampObject.localCampObject)
            return;
        if (life is NetTankBody { tankType: TankType.E101 })
            Scene.Find<Turntable>()?.PutOut();
        After(0, () =>
        {
            if (GameOverDetector.Instance is { IsWon: true })
                Run(Celebrate());
        });
    }

    static IEnumerator<Wait> Celebrate()
    {
        Scene.Find<Turntable>()?.IsWhirling = true;
        foreach (var guest in Scene.FindAll<Guest>())
            guest.IsCheering = true;
        for (var burst = 0; burst < Bursts && BaseCampObject.localCampObject is { } player; burst++)
        {
            var way = Vector3.Transform(new(0, 0, Chance.Between(Near, Far)), Space.Turn(0, burst * 137.5f));
            Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(player.Object.Position + way));
            yield return Wait.Seconds(Pause);
        }
    }
}
