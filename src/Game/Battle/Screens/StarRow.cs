using Game.Framework.Sounds;

namespace Game.Battle.Screens;

/// <summary>Three stars, which fall into their places one after the other as far as they have been earned.</summary>
sealed class StarRow : UiComponent
{
    const int Count = 3;

    /// <summary>Seconds until the first one, between two, and those that one takes to fall.</summary>
    const float First = 0.55f, Step = 0.4f, Fall = 0.28f;

    /// <summary>The middle one is larger, and higher.</summary>
    static readonly (Vector2 At, float Size, float Turn)[] Places = [(new(-122, -10), 96, 10), (new(0, 8), 122, 0), (new(122, -10), 96, -10)];

    /// <summary>One that has not been earned.</summary>
    public static readonly Color Missing = Color.Hex(0x2A3566);

    readonly UiObject[] stars = new UiObject[Count];
    readonly bool[] earned = new bool[Count];
    double start = double.MaxValue;
    int fallen;

    public IReadOnlyList<bool> Earned => earned;

    /// <summary>Seconds until all have fallen.</summary>
    public static float Duration => First + Count * Step;

    public static UiObject Build(Vector2 at, out StarRow row)
    {
        row = new();
        var made = new UiObject("stars", at: at, size: new(360, 130)) { row };
        for (var i = 0; i < Count; i++)
            made.Add(new UiObject("place", at: Places[i].At, size: new(Places[i].Size), turn: Places[i].Turn)
            {
                new("missing", Anchor.Fill) { new Icon("star") { Color = Missing } },
                new("star", out row.stars[i], Anchor.Fill) { new Icon("star") },
            });
        return made;
    }

    public void Show(params ReadOnlySpan<bool> earned)
    {
        earned.CopyTo(this.earned);
        (start, fallen) = (Time.RealNow, 0);
        foreach (var star in stars)
            star.LocalScale = default;
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.RealNow - start) - First;
        for (var i = 0; i < Count; i++)
            if (earned[i])
                stars[i].LocalScale = new(ScaleAt((age - i * Step) / Fall));
        while (fallen < Count && age > fallen * Step + Fall * 0.6f)
            if (earned[fallen++])
                InterfaceSounds.Star.Play(pitch: 1 + 0.12f * (fallen - 1));
    }

    /// <summary>From before the player's nose into the place.</summary>
    static float ScaleAt(float part) => part <= 0 ? 0 : part >= 1 ? 1 : 1 + 1.6f * (1 - part) * (1 - part) - 0.12f * MathF.Sin(part * MathF.PI);
}
