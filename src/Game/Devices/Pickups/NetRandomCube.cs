/*
 * Draws one effect from a weighted list when a tank enters, and applies it to that tank. The list
 * is filled from the switches and the designers' table at the first entry, not at creation, and is
 * then kept unless updateEveryTime is set. The effects themselves are in BuffActions; here they
 * are only chosen.
 */
using Game.Combat;
using Game.Combat.Buffs;
using Game.Devices.Detectors;

namespace Game.Devices.Pickups;

/// <summary>Does one of thirteen things to whoever opens it, good or bad: how often each, the designers say.</summary>
public sealed class NetRandomCube : NetTankEnterDetector
{
    readonly RandomActionFactory<NetTankBody> randomAc = new();
    bool isFilled;

    /// <summary>Whether it asks the designers' table anew each time.</summary>
    public bool updateEveryTime { get; init; }

    public bool addBlood { get; init; } = true;
    public bool reduceBlood { get; init; } = true;
    public bool spring { get; init; } = true;
    public bool setInvincible { get; init; } = true;
    /// <summary>
    /// The one effect that is off unless asked for, so a cube with no settings draws from twelve.
    /// </summary>
    public bool setBumpToAllTanks { get; init; }
    public bool speedUp { get; init; } = true;
    public bool speedDown { get; init; } = true;
    public bool stop { get; init; } = true;
    public bool reverseMove { get; init; } = true;
    public bool allReverseMove { get; init; } = true;
    public bool reverseFire { get; init; } = true;
    public bool allReverseFire { get; init; } = true;
    public bool rotateLimit { get; init; } = true;

    public override bool CanBeTriggeredByOtherObject => true;

    protected override void OnTankEnter(NetTankBody tank)
    {
        // Must come before the draw, since nothing else fills the list.
        if (updateEveryTime || !isFilled)
            Fill();
        randomAc.DoRandomAction(tank);
        // Counts the opening whichever effect was drawn, a bad one too; a tank without a report is
        // not counted.
        if (tank.serReport is { } report)
            report.battleStatics.get_magic_cube_count++;
    }

    void Fill()
    {
        isFilled = true;
        // Without this, each refill under updateEveryTime would add all effects again, and those
        // of the old weights would stay in the draw.
        randomAc.Clear();
        var table = TableReader.DefaultGameConfig;
        Add(addBlood, table.add_blood_weight, BuffActions.AddBlood);
        Add(reduceBlood, table.reduce_blood_weight, BuffActions.ReduceBlood);
        Add(spring, table.spring_weight, BuffActions.Spring);
        Add(setInvincible, table.invincible_weight, BuffActions.SetInvincible);
        Add(setBumpToAllTanks, table.spring_all_weight, BuffActions.SetBumpToAllTanks);
        Add(speedUp, table.speed_up_weight, BuffActions.SpeedUp);
        Add(speedDown, table.speed_down_weight, BuffActions.SpeedDown);
        Add(stop, table.stop_weight, BuffActions.Stop);
        Add(reverseMove, table.reverse_move_weight, BuffActions.ReverseMove);
        Add(allReverseMove, table.all_reverse_move_weight, BuffActions.AllReverseMove);
        Add(reverseFire, table.reverse_fire_weight, BuffActions.ReverseFire);
        Add(allReverseFire, table.all_reverse_fire_weight, BuffActions.AllReverseFire);
        Add(rotateLimit, table.rotate_limit_weight, BuffActions.ApplyRotateLimit);
    }

    /// <summary>
    /// An effect that is switched off is never entered, so its weight takes no part in the draw.
    /// </summary>
    void Add(bool isOn, float weight, Action<NetTankBody> action)
    {
        if (isOn)
            randomAc.AddAction(weight, action);
    }
}
