using Game.Framework.Sounds;
using Game.Garage.Days;
using Game.Net;
using Game.Social;

namespace Game.Garage.Maps;

/// <summary>The gift of the day, as one sees it come: a box jumps out of the key, throws out what is loose in it, and goes home, where boxes wait to be opened.</summary>
sealed class GiftJump : UiComponent
{
    /// <summary>Seconds until it is up, until it goes on, and until it is home.</summary>
    const float Up = 0.45f, Rest = 1.5f, Home = 2.1f;

    /// <summary>How large it is, how high it jumps, and how far the key home is from the upper left corner: in parts of the screen's height.</summary>
    const float Size = 0.2f, Height = 0.3f, Corner = 0.06f;

    readonly UiObject box = new("box") { new Icon(S.normal_gift_box) };
    float age;
    bool isEmpty;

    /// <summary>Seconds until all of it is where it belongs.</summary>
    public static float Length => Math.Max(Home, Up + Windfall.Length);

    /// <summary>Pixels from the lower left corner.</summary>
    public required Vector2 From { get; init; }

    public static void Out(UiObject key) => Scene.Active.Add(new UiObject("gift of the day")
    {
        new Canvas { Order = SceneDialogs.Order + 1 }, new UiGroup { IsInteractive = false }, new GiftJump { From = ScreenPlace.Of(key) ?? Screen.Size / 2 },
    });

    protected override void OnStart()
    {
        box.Size = new(Rect.Height * Size);
        Rect.Add(box);
        Follow();
    }

    protected override void OnUpdate()
    {
        age += Time.RealDelta;
        Follow();
        if (age > Up && !isEmpty)
        {
            isEmpty = true;
            PaperBurst.From(box, 60);
            Windfall.Fly(ScreenPlace.Of(box) ?? From, CMapCommon.DailyGift.Select(static gift => (gift.Content, gift.Count)));
        }
        if (age > Home)
        {
            InterfaceSounds.Tick.Play();
            Object.Destroy();
        }
    }

    void Follow()
    {
        var (top, home) = (From + new Vector2(0, Screen.Size.Y * Height), new Vector2(Screen.Size.Y * Corner, Screen.Size.Y * (1 - Corner)));
        var (jump, way) = (Ease.Spring(Math.Min(1, age / Up)), Ease.In(Math.Clamp((age - Rest) / (Home - Rest), 0, 1)));
        box.Position = new(Vector2.Lerp(Vector2.Lerp(From, top, jump), home, way), 0);
        box.LocalScale = new(Math.Max(0, jump) * (1 - 0.7f * way));
    }
}
