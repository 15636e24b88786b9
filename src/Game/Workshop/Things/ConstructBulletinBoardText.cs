using Game.Combat;

namespace Game.Workshop.Things;

/// <summary>The words of a billboard, on a slate that floats over the map and can be read from above. The first time, chalk writes them.</summary>
public sealed class ConstructBulletinBoardText : VController
{
    /// <summary>Letters a second, so that whoever drives by can read them all, and from one scratch of the chalk to the next.</summary>
    const int Pace = 120, Stroke = 10;

    /// <summary>Seconds for which it stays once it is written, and for each letter: then he wants to see what lies behind it.</summary>
    const float Stay = 2, StayForLetter = 0.05f;

    /// <summary>Metres from the billboard: up, so that no tank hides it, and towards the upper edge of the screen.</summary>
    const float Above = 2.4f, Ahead = 3;

    /// <summary>Metres that the slate gives way to a reader who drives on towards that edge: his health would hide its last line.</summary>
    const float Yielding = 2.5f;

    /// <summary>So far he gets from the billboard, in metres, before the slate follows him: one reads it without stopping.</summary>
    const float Leash = 3;

    bool isWritten;
    double goesAt = double.PositiveInfinity;

    /// <summary>Whether he has had the time to read it.</summary>
    public bool IsRead { get; private set; }

    public required Label Words { get; init; }

    /// <summary>The slate, which is as high as its words need.</summary>
    public required SceneObject Slate { get; init; }

    public string Text { get => Words.Text; set => Words.Text = value; }

    /// <summary>Looks straight down, with its upper edge where the camera looks.</summary>
    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (Time.Now >= goesAt)
        {
            (goesAt, IsRead) = (double.PositiveInfinity, true);
            Play(false);
        }
        var ahead = Camera.Main is { Object.Forward: var way } ? (way with { Y = 0 }).Normalised() : Vector3.UnitZ;
        var reader = NetTankBody.Player is { } tank ? tank.Object.Position - Object.Position : default;
        var follow = reader * Math.Max(0, 1 - Leash / Math.Max(Leash, reader.Length()));
        Slate.Rotation = Space.Look(-Vector3.UnitY, ahead);
        Slate.Position = Object.Position + follow + ahead * (Ahead + Math.Clamp(Vector3.Dot(reader - follow, ahead), 0, Yielding)) + new Vector3(0, Above, 0);
    }

    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        goesAt = double.PositiveInfinity;
        if (forward && !isWritten)
            Run(Write());
        else if (forward)
            LetRead();
    }

    IEnumerator<Wait> Write()
    {
        var (begin, strokes) = (Time.Now, 0);
        for (Words.Shown = 1; Words.Shown < Text.Length; Words.Shown = 1 + (int)((Time.Now - begin) * Pace))
        {
            if (Words.Shown / Stroke > strokes)
                ThingSounds.Chalk.PlayAt(Object.Position);
            strokes = Words.Shown / Stroke;
            yield return Wait.Frame;
        }
        (isWritten, Words.Shown) = (true, int.MaxValue);
        LetRead();
    }

    void LetRead() => goesAt = Time.Now + Stay + StayForLetter * Text.Length;
}
