using Game.Combat;
using Game.Combat.Sounds;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E5;

/// <summary>It opens its mouth wide now and then, snaps it shut, and another tank rides out on its tongue that is not quite finished.</summary>
sealed class BakerHippo : VComponent
{
    /// <summary>Seconds until the first, and from one to the next; for how long it opens its mouth, and how long it takes to shut it.</summary>
    const float First = 1, Pause = 9, Rise = 0.7f, Fall = 0.12f;

    /// <summary>By how many degrees it lifts its head, and lowers it, from where that usually is.</summary>
    const float Open = 10, Shut = 24;

    static readonly ParticleRecipe Flour = new()
    {
        Burst = 22, Life = new(0.5f, 1), Spread = new(70, 95), Speed = new(3, 6), Drag = 4, Rise = 0.5f, Colors = [Color.White, Color.Hex(0xEAF2F2)],
        Size = new(0.5f, 0.8f), Growth = new(0.7f, 2), Opacity = 0.6f, FadeIn = 0.1f, FadeOut = 0.6f, Wear = new(0.1f, 0.8f),
    };

    /// <summary>Those who are to come.</summary>
    public required Unfinished[] Orders { get; init; }

    SceneObject head = null!;
    float lift;

    protected override void OnStart()
    {
        head = Object.Part("head");
        Light(Orders.Length);
        Run(Work());
    }

    protected override void OnLateUpdate() => head.LocalRotation = Space.Turn(lift, 0);

    IEnumerator<Wait> Work()
    {
        yield return NetGameController.Beginning;
        yield return Wait.Seconds(First - Rise - Fall);
        for (var made = 0; made < Orders.Length; made++)
        {
            BattlefieldSounds.Ratchet.PlayAt(Object.Position, pitch: 0.7f);
            for (var share = 0f; share < 1; share += Time.Step / Rise)
            {
                lift = Open * Ease.Smooth(share);
                yield return Wait.Step;
            }
            for (var share = 0f; share < 1; share += Time.Step / Fall)
            {
                lift = float.Lerp(Open, -Shut, Ease.In(share));
                yield return Wait.Step;
            }
            ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.6f);
            Object.Add(new SceneObject("flour", at: new(0, 1, -0.6f)) { new EndsItself(), new Particles { Recipe = Flour } });
            if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < 14)
                CameraController.instance.Alive()?.ShakeCamera();
            Orders[made].Leave();
            Light(Orders.Length - made - 1);
            for (var share = 0f; share < 1; share += Time.Step / Rise)
            {
                lift = float.Lerp(-Shut, 0, Ease.Smooth(share));
                yield return Wait.Step;
            }
            lift = 0;
            yield return Wait.Seconds(Pause - 2 * Rise - Fall);
        }
    }

    void Light(int left)
    {
        for (var i = 0; i < BakerHippoModel.Lamps; i++)
        {
            Object.Part($"lit {i}").SetActive(i < left);
            Object.Part($"out {i}").SetActive(i >= left);
        }
    }
}
