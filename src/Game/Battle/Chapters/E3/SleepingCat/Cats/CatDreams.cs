/*
 * Shows the cat's dream as a scaled, swaying model above her. OnCreate builds it and looks up its
 * parts by name, then OnLateUpdate polls the sleeper's countdown every watched frame. That
 * countdown drives one spring, whose value sets the size, the visibility and the moment when the
 * picture may change.
 */
namespace Game.Battle.Chapters.E3.Cats;

/// <summary>What she dreams of hangs over her. It bursts when she wakes; after a catch it is another one.</summary>
sealed class CatDreams : Component
{
    /// <summary>Seconds from the blow until she dreams again.</summary>
    const float Rest = 3;

    /// <summary>How large a dream is, as a scale.</summary>
    const float Full = 0.8f;

    static readonly string[] Dreams = ["fish", "tank"];

    Spring size = new(110, 9);
    SceneObject look = null!, cloud = null!;
    SceneObject[] dreams = [], bubbles = [];
    int dream;

    public required LightSleeper Sleeper { get; init; }

    protected override void OnCreate()
    {
        look = Object.Add(new SceneObject("dream", at: new(-3.9f, 4.6f, 2.6f), turn: new(-25, 0, 0)) { Model.Of<DreamModel>().Stand() });
        cloud = look.Part("cloud");
        dreams = Array.ConvertAll(Dreams, look.Part);
        bubbles = [look.Part("bubble 0"), look.Part("bubble 1")];
        size.Jump(Full);
    }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        // Before any catch BlowIn is far below -3, so she dreams from the start. A second shot
        // sets it to 0.8, and the dream stays away until it passes -3, about 3.8 seconds.
        var isDreaming = Sleeper.BlowIn is < -Rest or > LightSleeper.Warning;
        // The picture changes only while too small to be noticed; index 1 then stays for good.
        if (!isDreaming && size.Value < 0.05f)
            dream = 1;
        // Tripled time makes it burst faster than it grows.
        size.Follow(isDreaming ? Full : 0, Time.Delta * (isDreaming ? 1 : 3));
        look.SetActive(size.Value > 0.03f);
        // The floor keeps the scale positive when the spring swings past zero.
        look.LocalScale = new(Math.Max(0.03f, size.Value));
        var time = (float)(Time.Now % 1000);
        cloud.LocalScale = new(1 + 0.03f * MathF.Sin(time * 1.3f), 1, 1 + 0.03f * MathF.Cos(time * 1.3f));
        for (var i = 0; i < bubbles.Length; i++)
            bubbles[i].LocalScale = new(1 + 0.12f * MathF.Sin(time * 2 + i * 2));
        for (var i = 0; i < dreams.Length; i++)
            dreams[i].SetActive(i == dream);
        // This overwrites the place the model gave the piece, so 0.35 has to match the height in
        // DreamModel.
        dreams[dream].LocalPosition = new(0.3f * MathF.Sin(time * 0.9f), 0.35f, 0.12f * MathF.Sin(time * 2.3f));
        dreams[dream].LocalRotation = Space.Turn(0, 9 * MathF.Sin(time * 2.9f));
    }
}
