using Game.Battle.Levels;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody has dropped the cube into a hole. A shot throws it out.</summary>
sealed class CubeHole : ShotTrigger
{
    /// <summary>Metres: how deep it lies, how high it leaps, and how far aside it comes down.</summary>
    const float Deep = 3.5f, High = 4, Aside = 3;

    /// <summary>Seconds in the air.</summary>
    const float Flight = 1.1f;

    bool isOut;

    public required SceneObject Cube { get; init; }

    /// <summary>Who has it already finds nothing there.</summary>
    public override bool IsReady => !isOut && Cube.IsSwitchedOn;
    protected override float Height => 0;

    public static SceneObject Build()
    {
        var cube = Template.Draft("Props/BonusCube");
        cube.LocalPosition -= new Vector3(0, Deep, 0);
        var hole = ShellHole.Build(default, new CubeHole { Cube = cube });
        cube.Add(new SceneObject("gold", at: new(0, Deep + 0.5f, 0)) { new Glow { Color = Color.Hex(0xFFE060) * 0.8f, Radius = 1.7f } });
        hole.Add(cube);
        return hole;
    }

    protected override void OnHit()
    {
        isOut = true;
        Object.FindNamed("gold")?.SetActive(false);
        MoonSounds.Plop.PlayAt(Object.Position, pitch: 1.2f);
        HouseSounds.Boing.PlayAt(Object.Position, pitch: 1.4f);
        Run(Leap());
    }

    IEnumerator<Wait> Leap()
    {
        for (var age = 0f; age < Flight; age += Time.Delta)
        {
            Cube.LocalPosition = At(age / Flight);
            yield return Wait.Frame;
        }
        Cube.LocalPosition = At(1);

        static Vector3 At(float share) => new(Aside * share, 4 * High * share * (1 - share) - Deep * MathF.Pow(1 - share, 4), 0);
    }
}
