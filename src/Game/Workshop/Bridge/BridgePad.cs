using Game.Devices.Detectors;

namespace Game.Workshop.Bridge;

/// <summary>A large button for tanks. Who has driven onto it once has said it.</summary>
sealed class BridgePad : VComponent
{
    /// <summary>Metres: how far it gives way. Pressed, too, its sign lies above the boards.</summary>
    public const float Up = 0, Down = -0.07f;

    static readonly Color Waiting = new(183 / 255f, 183 / 255f, 183 / 255f), Said = new(1, 128 / 255f, 0);

    Spring height = new(260, 12);

    public required SimpleTankEnterDetector Detector { get; init; }

    /// <summary>The ring that lights up.</summary>
    public required ModelView Lamp { get; init; }

    /// <summary>How often the player may still press it, before this run; as often as he likes, unless given. When he may not, it lies under <see cref="Glass"/>.</summary>
    public Func<int>? Room { get; init; }

    /// <inheritdoc cref="Room"/>
    public SceneObject? Glass { get; init; }

    /// <summary>What he reads when he has pressed it.</summary>
    [TextKey] public required string Thanks { get; init; }

    /// <summary>What he reads when he drives onto the glass.</summary>
    [TextKey] public string Full { get; init; } = "";

    int pressedSoFar;

    /// <summary>Raised when it is pressed.</summary>
    public required Action Pressed { get; init; }

    public bool IsPressed
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Lamp.Color = value ? Said : Waiting;
            if (!value)
                return;
            BridgeSounds.Bell.PlayAt(Object.Position);
            Template.Make("Lessons/Confetti", at: Object.Position);
        }
    }

    /// <summary>Lies ready for another map.</summary>
    public void Renew()
    {
        IsPressed = false;
        Glass?.SetActive(IsFull);
    }

    bool IsFull => Room?.Invoke() <= pressedSoFar;

    protected override void OnCreate()
    {
        Detector.onTankEnterEvent += Press;
        Lamp.Color = Waiting;
    }

    protected override void OnDestroy() => Detector.onTankEnterEvent -= Press;

    protected override void OnUpdate()
    {
        height.Follow(IsPressed ? 1 : 0, Time.Delta);
        Object.LocalPosition = Object.LocalPosition with { Y = float.Lerp(Up, Down, height.Value) };
    }

    void Press(bool enter)
    {
        if (!enter || IsPressed)
            return;
        if (IsFull)
        {
            Toast.Show(Localization.Get(Full));
            return;
        }
        pressedSoFar++;
        IsPressed = true;
        Toast.Show(Localization.Get(Thanks));
        Pressed();
    }
}
