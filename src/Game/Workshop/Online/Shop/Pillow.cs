/*
 * Shows a thrown pillow and does no harm itself: PillowFight strikes the tanks by a timer of its
 * own. Throw plays the sound and adds an object with a Pillow on it, whose OnUpdate then moves it
 * from From to To and ends with the burst. Seconds has to be what is left of that timer, or the
 * feathers and the blow come apart.
 */
using Game.Combat;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Workshop.Online.Shop;

/// <summary>As large as a tank, and as soft as a pillow can be that comes from so far. It bursts.</summary>
sealed class Pillow : Component
{
    /// <summary>Metres: how high it flies, and from how far away one feels it.</summary>
    const float High = 5, Near = 9;

    /// <summary>Degrees per second.</summary>
    const float Spin = 420;

    float age;

    public required Vector3 From { get; init; }
    public required Vector3 To { get; init; }
    public required float Seconds { get; init; }

    public static void Throw(Vector3 from, Vector3 to, float seconds)
    {
        BattlefieldSounds.Throw.PlayAt(from, pitch: 0.6f);
        Scene.Active.Add(new SceneObject("pillow", at: from) { Model.Of<PillowModel>().Stand(), new Pillow { From = from, To = to, Seconds = seconds } });
    }

    protected override void OnUpdate()
    {
        age += Time.Delta;
        // Held at 1, so a long frame can't carry it past To, and the landing below starts in that
        // same frame.
        var share = Math.Min(1, age / Seconds);
        // The added height is 0 at both ends and High halfway: a quarter of the way along it is 20
        // * 0.25 * 0.75 = 3.75 metres.
        Object.Position = Vector3.Lerp(From, To, share) + new Vector3(0, 4 * High * share * (1 - share), 0);
        Object.Rotation = Space.Turn(Spin * age, 40);
        if (share < 1)
            return;
        HouseSounds.Whump.PlayAt(To);
        Template.Make(Tanks.T1501.Feathers.Path, at: To + Vector3.UnitY);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, To) < Near)
            CameraController.instance.Alive()?.ShakeCamera();
        Object.Destroy();
    }

    sealed class PillowModel : Model
    {
        static readonly Paint Linen = new(0xFFF3DC, 0), Stripe = new(0x3FA39A, 0);

        protected override void Draw(Pen pen)
        {
            pen.In(Linen).Blob(default, new(1.5f, 0.55f, 1.05f), 4, dents: 0.04f);
            foreach (var side in new[] { -1, 1 })
                pen.In(Stripe).Blob(new(side * 0.62f, 0, 0), new(0.22f, 0.56f, 1.03f), 3, dents: 0);
        }
    }
}
