using Engine.Sounds.Making;
using Game.Data.Store;

namespace Game.Garage.Store;

/// <summary>Stands below the keys of the store, and rings when somebody has bought something.</summary>
sealed class Till : VComponent
{
    /// <summary>Metres that the drawer comes out, and the flag up; and seconds until they go back.</summary>
    const float Out = 0.2f, Up = 0.19f, Open = 1.3f;

    /// <summary>It fits below the keys.</summary>
    const float Size = 0.88f;

    /// <summary>The middle of the keys, as a share of half the screen from its middle.</summary>
    const float Column = -0.82f;

    /// <summary>A key goes down, the bell sounds twice, the drawer springs out with all its coins.</summary>
    static readonly Sound Ring = new SoundEffect("6AudioSource/Garage/Till", SoundKind.Interface, 1.5f, static synth => synth
        .Clunk(620, 0.4f)
        .Plus(synth.Chimes(0.075f, 2349, 3136), 0.9f, at: 0.06f)
        .Plus(synth.Clunk(300, 0.8f), 0.8f, at: 0.15f)
        .Plus(synth.Thump(220, 90, 0.03f, 0.16f), 0.8f, at: 0.15f)
        .Plus(synth.Beat(7, static (i, coins) => coins.Strike(14000).Ring(3100 + i % 3 * 420, Bodies.Coin)), 0.3f, at: 0.2f)
        .Room(0.25f, 0.2f));

    Spring drawer = new(420, 15), flag = new(520, 13);
    Vector3 drawerPlace, flagPlace;
    float open;

    public required float Distance { get; init; }

    /// <param name="distance">From the camera to the till, in metres.</param>
    public static SceneObject Build(Vector3 at, float distance)
    {
        var till = Model.Of<TillModel>().Stand();
        (till.LocalPosition, till.LocalScale) = (at, new(Size));
        till.Add(new Till { Distance = distance });
        return till;
    }

    protected override void OnCreate() => (drawerPlace, flagPlace) = (Object.Part("drawer").LocalPosition, Object.Part("flag").LocalPosition);

    protected override void OnEnable() => NetStoreModule.onPurchased += Pay;

    protected override void OnDisable() => NetStoreModule.onPurchased -= Pay;

    protected override void OnUpdate()
    {
        open -= Time.Delta;
        drawer.Follow(open > 0 ? Out : 0, Time.Delta);
        flag.Follow(open > 0 ? Up : 0, Time.Delta);
        Object.Part("drawer").LocalPosition = drawerPlace - new Vector3(0, 0, drawer.Value);
        Object.Part("flag").LocalPosition = flagPlace + new Vector3(0, flag.Value, 0);
        if (Camera.Main is { } camera) // the keys keep to the edge of the screen, and so does the till
            Object.LocalPosition = Object.LocalPosition with { X = Column * Distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) * Screen.Size.X / Screen.Size.Y };
    }

    void Pay()
    {
        open = Open;
        Ring.Play();
    }
}
