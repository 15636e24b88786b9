using Game.Battle.Levels;
using Game.Battlefield.Ballroom;
using Game.Combat;
using Game.Combat.Strips;
using Game.Framework.Music;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// How the ball ends. With the king, all light goes out, and only his crown is seen: it flies to the player. When that has come down on his head, the whole
/// room whirls round him, and everybody jumps for joy.
/// </summary>
sealed class Gala : VComponent
{
    /// <summary>Seconds until he has it.</summary>
    const float Suspense = 3;

    /// <summary>Bursts of paper, and seconds from one to the next.</summary>
    const int Bursts = 14;
    const float Pause = 0.28f;

    /// <summary>Metres from the player.</summary>
    const float Near = 2.5f, Far = 7;

    /// <summary>Metres per second.</summary>
    const float Approach = 3;

    /// <summary>Shines on a guest. It goes out with the rest, and comes back for the party.</summary>
    public required SceneObject Limelight { get; init; }

    protected override void OnStart() => GameOverDetector.Instance!.Suspense = Suspense;
    protected override void OnEnable() => BaseLifeObject.onDeadGlobal += OnDead;
    protected override void OnDisable() => BaseLifeObject.onDeadGlobal -= OnDead;

    void OnDead(BaseLifeObject life)
    {
        if (life.Object.Find<Host>() is not { Crown: var crown })
            return;
        var ball = Scene.Find<Turntable>()!;
        ball.BreakOff(Songs.Coronation);
        ball.PutOut();
        Limelight.SetActive(false);
        var ownLamp = Scene.Find<OwnLamp>()!.Object;
        ownLamp.SetActive(false);
        crown.SetActive(false); // it burns with him
        var heirloom = new Heirloom();
        Scene.Active.Add(new SceneObject("heirloom", at: Scene.Active.PointToLocal(crown.Position)) { Model.Of<CrownModel>().Stand(), heirloom });
        heirloom.Landed += player =>
        {
            ball.Star = player;
            ownLamp.SetActive(true);
            Scene.FindAll<HealthStrip>().Find(static strip => strip.isHoledObject)?.DisableStrip(); // it would hide the crown
            Run(Celebrate(player));
            Run(ComeNear());
        };
    }

    /// <summary>The camera wants to see him, too.</summary>
    static IEnumerator<Wait> ComeNear()
    {
        while (Scene.Find<CameraZoom>() is { Distance: > CameraZoom.Nearest } zoom)
        {
            zoom.Distance -= Approach * Time.Delta;
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> Celebrate(SceneObject player)
    {
        Limelight.SetActive(true);
        foreach (var guest in Scene.FindAll<Guest>())
            guest.IsCheering = true;
        for (var burst = 0; burst < Bursts && !player.IsDestroyed; burst++)
        {
            var way = Vector3.Transform(new(0, 0, Chance.Between(Near, Far)), Space.Turn(0, burst * 137.5f));
            Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(player.Position + way));
            yield return Wait.Seconds(Pause);
        }
    }
}
