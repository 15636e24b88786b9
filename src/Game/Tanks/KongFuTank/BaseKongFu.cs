using Game.Combat;
using Game.Combat.Deaths;
using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Tanks.KongFuTank;

/// <summary>
/// Boxes in place of a gun. A blow opens a chain of moves, and each that is ordered meanwhile follows the one before. All peers are told the same, and see the
/// same blows; the server alone lets them hurt. Which moves there are, its school says: see <see cref="KongFu_YongChun"/>. It lies on a turret, at the height of
/// the fists, and boxes on if somebody steals that.
/// </summary>
public abstract partial class BaseKongFu : Component, IEndsWithTank, IWeaponObject, IShellGuard
{
    /// <summary>So many moves a chain has, without the golden one.</summary>
    const int MAX_COMBO_TIMES = 3;

    /// <summary>Seconds after a chain in which a move still belongs to it: it has been on its way.</summary>
    const float Grace = 0.3f;

    /// <summary>Seconds in which the arms glide from one move into the next.</summary>
    const float Fade = 0.06f;

    (Move Move, Vector3 At, BaseTankBody? Enemy)? next;
    Move? last;
    int comboTimes;
    double closedAt = double.NegativeInfinity;

    public KongFuState State { get; private set; }

    /// <summary>What it does now, plain punches too.</summary>
    public Move? Playing { get; private set; }

    /// <summary>What comes after that.</summary>
    public Move? Next => next?.Move;

    /// <summary>Whether a chain runs. Then a click is a move, and no punch.</summary>
    public bool IsBusy => State is KongFuState.ComboMode or KongFuState.SuperComboMode;

    /// <summary>Moves its arms and legs.</summary>
    public required ClipPlayer Arms { get; init; }

    /// <summary>What can follow in a chain, in the order in which it is shown.</summary>
    public abstract Move[] Moves { get; }

    /// <summary>The plain punches.</summary>
    protected abstract Move BaseAttack { get; }

    /// <summary>What opens a chain.</summary>
    protected abstract Move ComboStartingPunch { get; }

    KongFuTankTurret Turret => field ??= Object.FindAbove<KongFuTankTurret>()!;

    /// <summary>Whoever carries it: also one who has stolen it.</summary>
    NetTankBody? Tank => Turret.TankBody;

    /// <summary>Its own tank.</summary>
    KongFuTank? kongFuTank => Tank as KongFuTank;

    /// <summary>Whether a move can come now, or after the one that runs.</summary>
    public bool Takes(Move move)
    {
        if (State == KongFuState.SuperComboMode || next != null)
            return false;
        var isOpen = IsBusy || Time.Now - closedAt < Grace;
        return !(isOpen && move == last) && (move.IsGolden ? kongFuTank is { EnergyMode: true } : isOpen && comboTimes < MAX_COMBO_TIMES);
    }

    public void Punch()
    {
        if (State == KongFuState.Idle)
            Run(Play(BaseAttack, KongFuState.Punch));
    }

    /// <summary>Opens a chain.</summary>
    /// <param name="enemy">Whom it means; null if only a place.</param>
    public void Open(Vector3 at, BaseTankBody? enemy)
    {
        StopRoutines();
        (next, last, comboTimes) = (null, null, 0);
        Aim(at, enemy);
        Run(Play(ComboStartingPunch, KongFuState.ComboMode));
    }

    /// <summary>Adds a move to the chain.</summary>
    /// <inheritdoc cref="Open"/>
    public void Follow(Move move, Vector3 at, BaseTankBody? enemy)
    {
        next = (move, at, enemy);
        comboTimes++;
        if (move.IsGolden)
            kongFuTank?.SpendEnergy();
        else
            kongFuTank?.AddComboEnergy(comboTimes);
        if (IsBusy)
            return;
        StopRoutines();
        GoOn();
    }

    protected override void OnEnable()
    {
        ShellWalk.Guards.Add(this);
        Arms.FadeTo(MoveClips.Idle.Name, Fade);
    }

    /// <summary>Its tank has died, or it lies about.</summary>
    protected override void OnDisable()
    {
        ShellWalk.Guards.Remove(this);
        StopRoutines();
        Arms.Pause();
        (State, Playing, next) = (KongFuState.Idle, null, null);
    }

    /// <summary>The next move of the chain, or its end.</summary>
    void GoOn()
    {
        if (next is not var (move, at, enemy))
        {
            closedAt = Time.Now;
            RestArms();
            return;
        }
        (next, last) = (null, move);
        Aim(at, enemy ?? foe);
        Run(Play(move, move.IsGolden ? KongFuState.SuperComboMode : KongFuState.ComboMode));
    }

    void RestArms()
    {
        (State, Playing) = (KongFuState.Idle, null);
        Arms.FadeTo(MoveClips.Idle.Name, Fade * 2);
        kongFuTank?.TellCombo(null);
    }

    IEnumerator<Wait> Play(Move move, KongFuState state)
    {
        (State, Playing, HitsTaken) = (state, move, 0);
        Arms.FadeTo(MoveClips.NameOf(move), Fade);
        var due = Time.Now;
        try
        {
            Brace(move);
            foreach (var beat in move.Beats)
            {
                Object.LocalScale = PunchFXController.ScaleOf(beat.Size); // so wide he also stops shells meanwhile
                due += beat.Wait; // from the beginning on, or slow frames would add up
                yield return Wait.Seconds((float)Math.Max(0, due - Time.Now));
                Strike(beat, move.Color);
            }
            yield return Wait.Seconds(move.Rest);
        }
        finally
        {
            Relax();
        }
        if (state == KongFuState.Punch)
            RestArms();
        else
            GoOn();
    }
}
