using Game.Devices.Detectors;
using Game.Presentation.Audio;

namespace Game.Workshop.Things;

/// <summary>Who has driven onto it comes back here, until he reaches another one.</summary>
public sealed class Construct_RevivePoint : ConstructObject
{
    /// <summary>How small the flag is that has been lowered.</summary>
    const float Furled = 0.3f;

    static readonly Color Reached = new(0, 1, 0), Left = Color.Hex(0xE7B100);

    Spring rise = new(90, 8);
    bool isCurrent;

    /// <summary>The one that the player has reached last on this map. Null before the first.</summary>
    [field: ThreadStatic]
    public static Construct_RevivePoint? Current
    {
        get => field.Alive();
        set
        {
            if (value == field.Alive())
                return;
            field.Alive()?.SetCurrent(false);
            field = value;
            value?.SetCurrent(true);
        }
    }

    public required SimpleTankEnterDetector enterDetector { get; init; }

    /// <summary>What tells whether one comes back here.</summary>
    public required ModelView mr { get; init; }

    /// <summary>It comes up where the player will come back.</summary>
    public required SceneObject Flag { get; init; }

    public Vector3 RevivePos => Object.Position + new Vector3(0, CMapCommon.RECT_HEIGHT, 0);
    public Quaternion rotation => Object.Rotation;

    public void SetCurrent(bool isCurrent)
    {
        this.isCurrent = isCurrent;
        mr.Color = isCurrent ? Reached : Left;
        if (isCurrent)
        {
            AudioController.PlayButtonPressedSound();
            ThingSounds.MusicBox.PlayAt(Object.Position);
        }
    }

    public override void OnGetOutScene()
    {
        base.OnGetOutScene();
        if (Current == this)
            Current = null;
    }

    protected override void OnCreate()
    {
        enterDetector.onTankEnterEvent += OnTankEnter;
        ShowFlag();
    }

    protected override void OnDestroy() => enterDetector.onTankEnterEvent -= OnTankEnter;

    protected override void OnUpdate()
    {
        var goal = isCurrent ? 1 : 0;
        if (rise.Value == goal)
            return;
        rise.Follow(goal, Time.Delta);
        ShowFlag();
    }

    void ShowFlag()
    {
        Flag.LocalPosition = Flag.LocalPosition with { Y = CMapCommon.RECT_HEIGHT + (MusicPlateModel.Up - MusicPlateModel.Down) * rise.Value + MusicPlateModel.Down };
        Flag.LocalScale = new(float.Lerp(Furled, 1, Math.Clamp(rise.Value, 0, 1.2f)));
    }

    void OnTankEnter(bool enter)
    {
        if (enter)
            Current = this;
    }
}
