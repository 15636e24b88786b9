using Game.Framework.Sounds;

namespace Game.Social.Feedback;

/// <summary>A letter that flies away from where it was sent, and off the screen.</summary>
sealed class SentLetter : UiComponent
{
    /// <summary>Seconds.</summary>
    const float Flight = 0.8f;

    /// <summary>Units.</summary>
    const float Size = 74;

    float age;

    /// <summary>Pixels from the lower left corner.</summary>
    public required Vector2 From { get; init; }

    public static void Fly(UiObject from)
    {
        InterfaceSounds.Tick.Play(pitch: 0.7f);
        Scene.Active.Add(new UiObject("post")
        {
            new Canvas { Order = SceneDialogs.Order + 1 },
            new UiGroup { IsInteractive = false },
            new("letter", size: new(Size)) { new Icon("mail"), new SentLetter { From = ScreenPlace.Of(from) ?? Screen.Size / 2 } },
        });
    }

    protected override void OnCreate() => Follow(0);

    protected override void OnUpdate()
    {
        if ((age += Time.RealDelta / Flight) < 1)
            Follow(age);
        else
            Object.Parent!.Destroy();
    }

    /// <summary>It ducks, and then it is off.</summary>
    void Follow(float part)
    {
        var way = part * part * (2.4f * part - 0.7f);
        Object.Position = new(From + new Vector2(0.35f * Screen.Size.X, Screen.Size.Y) * way, 0);
        Object.LocalRotation = Space.Turn(0, 0, -24 * way);
        Object.LocalScale = new(Math.Min(1, part * 7));
    }
}
