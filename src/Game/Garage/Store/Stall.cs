namespace Game.Garage.Store;

/// <summary>The stall itself, a few steps from the stand at home. Nobody has to draw it before the player comes for the first time.</summary>
static class Stall
{
    /// <summary>Metres to the right of the stand, in front of the stall, and above where one stands.</summary>
    const float Aside = 11, Away = 5.7f, EyeHeight = 1.62f;

    /// <summary>Metres from the camera to the till.</summary>
    const float Counter = 4.9f;

    /// <summary>The shelf below the goods, from the camera; and how far it sinks when they need its place.</summary>
    static readonly Vector3 Stock = new(Middle, -1.62f, 6.15f), Sunk = new(0, -1.2f, 0);

    /// <summary>The goods are to the right of the keys, and so is the stall.</summary>
    const float Middle = 0.5f;

    /// <summary>A place for the camera in front of it, and the stall with that.</summary>
    /// <param name="stock">Brings up the shelf below the goods, where there are few of them.</param>
    public static SceneObject Front(out VController stock)
    {
        var stall = Model.Of<StallModel>().Stand();
        stall.LocalPosition = new(Middle, -EyeHeight, Away);
        return new("stall", at: new(Aside, StallModel.Foundation + EyeHeight, -13.6f))
        {
            new SceneObject("inside", active: false)
            {
                stall, Lamp(-1.3f), Lamp(1.9f), Till.Build(new(0, -EyeHeight, Counter), Counter),
                new SceneObject("stock", at: Stock)
                {
                    new VController { StartsHidden = true }.As(out stock),
                    new VPosition { from = Stock + Sunk, to = Stock, duration = 0.35f, animationCurve = Ease.Out },
                    Model.Of<StockModel>().Stand(),
                },
            },
        };
    }

    static SceneObject Lamp(float x) => new("lamp", at: new(x, 0.75f, Away + 0.1f)) { new PointLight { Color = Color.Hex(0xFFD9A0), Strength = 2.2f, Radius = 4.5f } };

    public static void Show(SceneObject front) => front.Find("inside")!.SetActive(true);
}
