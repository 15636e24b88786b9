using Game.Combat.RunningGear;
using Game.Presentation.Effects;

namespace Game.Tanks.KongFuTank;

/// <summary>What is seen and heard of a blow: a gust in the colour of its move or, without a colour, the jolt that the tank gets of it.</summary>
public sealed class PunchFX : BaseFX
{
    static readonly Clip Flight = new Clip("flight")
        .Move("gust", [(0, new(0, 0, 0.5f)), (0.12f, new(0, 0, 1.3f)), (0.22f, new(0, 0, 1.5f))], Ease.Out)
        .Scale("gust", [(0, new(0.4f)), (0.08f, new(1, 1, 1.25f)), (0.14f, Vector3.One), (0.22f, new(0.05f))]);

    [field: ThreadStatic] static Mesh Glove => field ??= Draw();

    public ModelView? mesh { get; init; }

    /// <summary>Whether it wears the colour of its move.</summary>
    public bool controlColor => mesh != null;

    /// <summary>The gust.</summary>
    public static SceneObject Coloured()
    {
        var effect = new SceneObject("punch", active: false);
        effect.Add(new SceneObject("gust") { new ModelView { Shape = Glove, CastsShadow = false }.As(out var glove) });
        effect.Add(new PunchFX { mesh = glove, animationCpnt = effect.Add(new ClipPlayer { Clips = [Flight] }) });
        return effect;
    }

    /// <summary>The jolt.</summary>
    public static SceneObject Plain()
    {
        var effect = new SceneObject("riot", active: false);
        effect.Add(new PunchFX { audioSource = effect.Add(new SoundSource { Sound = KongFuTankSounds.Gust }), limitSameSoundPlay = true });
        return effect;
    }

    public void StartPunchFX(PunchColor pColor)
    {
        if (mesh != null)
            mesh.Color = ColorOf(pColor) with { A = 0.8f };
        else
            Object.FindAbove<DamperBody>()?.FireRecoil(Object.Forward, 0.5f);
        StartFX();
    }

    protected override void OnUpdate() => mesh?.IsEnabled = animationCpnt!.IsPlaying;

    /// <summary>How a colour is seen in the air.</summary>
    public static Color ColorOf(PunchColor color) => color switch
    {
        PunchColor.Red => new(1, 0, 0),
        PunchColor.Yellow => Color.Hex(0xFFEB04),
        PunchColor.Blue => new(0, 0, 1),
        PunchColor.Green => new(0, 1, 0),
        PunchColor.Gold => Color.Hex(0xFFB818),
        _ => new(0.75f, 0.75f, 0.75f),
    };

    /// <summary>A boxing glove of air, which draws its wind behind it.</summary>
    static Mesh Draw()
    {
        var pen = new Pen(detail: 1).In(new Paint(0xFFFFFF, 0.1f, glow: 0.35f));
        pen.Along(new(0, 0, -0.7f), Vector3.UnitZ).Lathe(16, (0, 0), (0.12f, 0.2f), (0.3f, 0.62f), (0.36f, 0.85f), (0.31f, 1.05f), (0.17f, 1.16f), (0, 1.2f));
        pen.Ball(new(0.3f, 0.1f, 0.05f), 0.14f, 10);
        return pen.ToMesh();
    }
}
