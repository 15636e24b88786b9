using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Cameras;
using Game.Tanks.ItalianCannon;
using Game.Tanks.KongFuTank;
using Game.Tanks.T61;

namespace Game.Battle.Shows;

/// <summary>One thing that a tank does in a show, at the place of this object. When it is done, the next one begins.</summary>
public sealed class AutoPlayStep : VComponent
{
    public enum ControlMode
    {
        Fire, FirstSkill, SecondSkill, Move, GameOver, Idle, ChangeProtagonist, KongFuComboKey,
        T61_Paddle_Forward, T61_Paddle_Backward, T61_Paddle_Left, T61_Paddle_Right, ItalianCannonLockPos,
    }

    /// <summary>Seconds that one has to see a hint, between two keys of a chain, and for a camera to change over.</summary>
    const float HintTime = 1, KeyPause = 0.06f, ChangeTime = 1.33f;

    /// <summary>Seconds after which the show goes on without a step that does not end.</summary>
    const float Patience = 10;

    /// <summary>Metres: so near to its place a tank has come there.</summary>
    const float Arrival = 0.15f;

    /// <summary>The words that one reads at this moment.</summary>
    [field: ThreadStatic] static VController? CurrentIntroText { get => field.Alive(); set; }

    SceneObject? nextTeach;
    Vector2 lastVec;
    float moveTime, comboTime;
    int comboIndex;
    bool nextStepActivated, isMoving, isTyping;

    public ControlMode controlMode { get; init; } = ControlMode.Move;

    /// <summary>Seconds before it begins.</summary>
    public float delay { get; init; }

    /// <summary>Whether a hand or a key shows what the player would do.</summary>
    public bool showGesture { get; init; } = true;

    /// <summary>Whether the next one does not wait until this one is done.</summary>
    public bool enableNextStepImmediately { get; init; }

    /// <summary>Who does it; nobody for the player's tank.</summary>
    public NetTankBody? targetTank { get => field.Alive(); set; }

    /// <summary>The words that come with it, and those that go.</summary>
    public VController? openIntroText { get; init; }

    /// <inheritdoc cref="openIntroText"/>
    public VController? closeIntroText { get; init; }

    public SceneObject[] activateObjs { get; init; } = [];
    public SceneObject[] disableObjs { get; init; } = [];

    /// <summary>Seconds after which a tank has driven enough; 0 if it has to arrive.</summary>
    public float maxMovementDuration { get; init; }

    /// <summary>The keys of a chain of moves: 0 up, 1 down, 2 left, 3 right.</summary>
    public string comboKeys { get; init; } = "";

    Vector2 Way => targetTank is { } tank ? new(Object.Position.X - tank.Object.Position.X, Object.Position.Z - tank.Object.Position.Z) : default;

    /// <summary>The middle of a tank that stands there.</summary>
    Vector3 Mark => Object.Position + new Vector3(0, 0.8f, 0);

    Vector2 OnScreen => Camera.Main!.ToScreen(Object.Position) is var place ? new(place.X, place.Y) : default;

    /// <summary>What comes after it.</summary>
    public void LeadTo(SceneObject next) => nextTeach = next;

    /// <summary>Begins.</summary>
    public void DoAction()
    {
        targetTank ??= BaseCampObject.localCampObject as NetTankBody;
        lastVec = Way;
        After(Patience + delay, FinisheStep);
        if (delay > 0)
            After(delay, Control);
        else
            Control();
    }

    public void FinisheStep()
    {
        GesturesController.instance?.CloseAllGesture();
        Object.SetActive(false);
        StartNext();
    }

    void StartNext()
    {
        if (nextTeach == null || nextStepActivated)
            return;
        nextStepActivated = true;
        nextTeach.SetActive(true);
        nextTeach.Get<AutoPlayStep>().DoAction();
    }

    void Control()
    {
        foreach (var thing in activateObjs)
            thing.Alive()?.SetActive(true);
        foreach (var thing in disableObjs)
            thing.Alive()?.SetActive(false);
        Say();
        Act();
        if (enableNextStepImmediately)
            StartNext();
    }

    void Say()
    {
        if (closeIntroText != null)
        {
            closeIntroText.Play(false);
            CurrentIntroText = CurrentIntroText == closeIntroText ? null : CurrentIntroText;
        }
        if (openIntroText == null)
            return;
        CurrentIntroText?.Play(false);
        CurrentIntroText = openIntroText;
        openIntroText.Play(true);
    }

    void Act()
    {
        switch (controlMode)
        {
            case ControlMode.Fire: AfterHint(GestureType.Tap, Fire); break;
            case ControlMode.FirstSkill: AfterHint(GestureType.SwipUp, () => UseSkill(0)); break;
            case ControlMode.SecondSkill: AfterHint(GestureType.SwipDown, () => UseSkill(1)); break;
            case ControlMode.Move: isMoving = true; break;
            case ControlMode.KongFuComboKey: isTyping = true; break;
            case ControlMode.GameOver: NetGameController.instance?.QuitStandAlone(); break;
            case ControlMode.ChangeProtagonist: Run(ChangeHero()); break;
            case ControlMode.Idle: FinisheStep(); break;
            case ControlMode.ItalianCannonLockPos:
                (targetTank as ItalianCannon)?.AutoStepLockTarget(Object.Position);
                After(1.5f, FinisheStep);
                break;
            default: Row(); break;
        }
    }

    void AfterHint(GestureType hint, Action act)
    {
        if (controlMode is ControlMode.Fire or ControlMode.FirstSkill or ControlMode.SecondSkill)
            targetTank?.turret?.LookAt(Mark); // as it does when its player points there
        if (showGesture)
            GesturesController.instance?.ShowGestureType(hint, Object);
        After(showGesture ? HintTime : 0, () =>
        {
            act();
            FinisheStep();
        });
    }

    /// <summary>As its player would: not every tank has a gun.</summary>
    void Fire() => targetTank?.turret?.PullTrigger(Mark);

    /// <summary>Nobody waits for a pause in a show.</summary>
    void UseSkill(int number)
    {
        if (targetTank?.SkillAt(number) is not { } skill)
            return;
        skill.Cooldown.FinishCDImmediately();
        skill.Use(OnScreen);
    }

    void Row()
    {
        if (targetTank is not T61Tank boat)
        {
            FinisheStep();
            return;
        }
        const float Stroke = 3;
        Object.Position = boat.Object.Position + Stroke * controlMode switch
        {
            ControlMode.T61_Paddle_Forward => boat.Object.Forward,
            ControlMode.T61_Paddle_Backward => -boat.Object.Forward,
            ControlMode.T61_Paddle_Left => -boat.Object.Right,
            _ => boat.Object.Right,
        };
        AfterHint(GestureType.Tap, () => boat.Object.Get<Rowing>().Use(Object.Position));
    }

    IEnumerator<Wait> ChangeHero()
    {
        PlayerTankSetter.instance?.ChangeControlTankForTeach(activateObjs[0]);
        if (Camera.Main?.Object.FindAbove<SmoothFollow>() is { } follower)
        {
            follower.IsEnabled = false;
            VTool_Tank.ForceGetComponent<GoToPosition>(follower.Object).GoTo(BaseCampObject.localCampObject!.Object, ChangeTime);
            yield return Wait.Seconds(ChangeTime + 0.1f);
            follower.IsEnabled = true;
        }
        FinisheStep();
    }

    protected override void OnUpdate()
    {
        if (NetGameController.instance is not { state: GameState.InGame })
            return;
        if (isMoving)
            DoMove();
        if (isTyping)
            DoComboKeys();
    }

    void DoMove()
    {
        var way = Way;
        var isTired = maxMovementDuration > 0 && (moveTime += Time.Delta) >= maxMovementDuration;
        if (!isTired && Vector2.Dot(way, lastVec) > 0 && way.Length() > Arrival)
        {
            lastVec = way;
            targetTank?.ApplyMoveTowards(way, 1);
            return;
        }
        targetTank?.JoyStickStop();
        isMoving = false;
        FinisheStep();
    }

    /// <summary>It begins when the card before is on the table.</summary>
    void DoComboKeys()
    {
        if ((comboTime += Time.Delta) <= KeyPause || targetTank?.Object.FindBelow<ComboTyping>() is not { IsOpen: true, Chosen: null } fighter)
            return;
        comboTime = 0;
        fighter.OnTankMoveControl(comboKeys[comboIndex++] switch { '1' => -Vector2.UnitY, '2' => -Vector2.UnitX, '3' => Vector2.UnitX, _ => Vector2.UnitY });
        if (comboIndex < comboKeys.Length)
            return;
        isTyping = false;
        fighter.ConfirmCombo(Object.Position);
        FinisheStep();
    }
}
