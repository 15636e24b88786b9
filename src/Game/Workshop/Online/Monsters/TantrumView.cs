using Game.Battle.Hud;
using Game.Combat;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Monsters;

/// <summary>
/// Shows how the monsters of the moat lose their temper: they look at somebody, and swell, while a puddle spreads under him. When it spreads no more, they blow.
/// </summary>
sealed class TantrumView : VComponent
{
    /// <summary>How much larger a head gets, how fast it trembles then, in radians per second, and how quickly it turns, as a share in each second.</summary>
    const float Swelling = 0.5f, Tremble = 34, Haste = 4;

    /// <summary>Seconds that the water takes.</summary>
    const float Way = 0.4f;

    /// <summary>Metres: where its mouth is, above its neck and before it; and from how far away one feels the blow.</summary>
    const float MouthHeight = 3.2f, MouthAhead = 1.8f, Near = 16;

    static readonly Color Wet = Color.Hex(0x1F7FB0, 0.72f);

    readonly List<SceneObject> heads = [];
    Spring swollen = new(60, 7);
    float age = -1, turned;
    bool isBlowing;

    public required Tantrum Tantrum { get; init; }
    public required Decal Puddle { get; init; }

    /// <summary>Where they blow, at the height of the puddle.</summary>
    Vector3 Target => Tantrum.Target with { Y = Object.Position.Y };

    protected override void OnStart()
    {
        if (!Config.activateFX)
            IsEnabled = false;
        foreach (var landmark in Scene.FindAll<Landmark>())
            if (landmark.Object.FindNamed(MoatMonsterModel.Neck) is { } head)
                heads.Add(head);
    }

    protected override void OnLateUpdate()
    {
        if (Tantrum.IsInhaling && age < 0)
            Begin();
        if (age >= 0)
            Grow();
        swollen.Follow(Tantrum.IsInhaling ? 1 : 0, Time.Delta);
        turned = Math.Clamp(turned + (age >= 0 ? Haste : -Haste) * Time.Delta, 0, 1);
        foreach (var head in heads)
            Pose(head);
    }

    void Begin()
    {
        (age, isBlowing) = (0, false);
        foreach (var head in heads)
            BattlefieldSounds.Gurgle.PlayAt(head.Position, pitch: 0.6f);
        BattlefieldSounds.Alarm.PlayAt(Target, pitch: 0.7f);
        GameTipsPool.ShowEvent(Localization.Get("moat_monsters_blow"));
    }

    void Grow()
    {
        age += Time.Delta;
        var share = Math.Min(1, age / Tantrum.Breath);
        Puddle.Object.Position = Target;
        Puddle.Size = new(2 * Tantrum.Reach * (0.15f + 0.85f * share));
        Puddle.Color = Wet.Fade(0.35f + 0.65f * share);
        if (!isBlowing && age > Tantrum.Breath - Way)
        {
            isBlowing = true;
            foreach (var head in heads)
                Spout(head);
        }
        if (Tantrum.IsInhaling)
            return;
        age = -1;
        Puddle.Color = Color.Clear;
        if (!isBlowing)
            return; // the battle is over
        Template.Make("Effects/Moat/blow", at: Target);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Target) < Near)
            CameraController.instance.Alive()?.ShakeCamera();
    }

    /// <summary>Its own curiosity has turned it already: it looks at the player otherwise.</summary>
    void Pose(SceneObject head)
    {
        var puff = Math.Max(-0.3f, swollen.Value);
        head.LocalScale = new Vector3(1 + Swelling * puff, 1 + 0.3f * Swelling * puff, 1 + Swelling * puff) * (1 + 0.02f * puff * MathF.Sin((float)(Time.Now % 60) * Tremble));
        if (turned > 0)
            head.Rotation = Quaternion.Slerp(head.Rotation, Space.Look((Target - head.Position) with { Y = 0 }), Ease.Smooth(turned));
    }

    void Spout(SceneObject head)
    {
        var way = (Target - head.Position) with { Y = 0 };
        var spout = Template.Make("Effects/Moat/spout", at: head.Position + way.Normalised() * MouthAhead + new Vector3(0, MouthHeight, 0));
        spout.Rotation = Space.Look(way);
    }
}
