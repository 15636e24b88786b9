/*
 * Adds a synced byte and a client call one level below TestTank, so tests meet members on two
 * levels of inheritance.
 */
namespace Tests.Net;

/// <summary>One more level of members.</summary>
public partial class HeavyTestTank : TestTank
{
    [Sync] public partial byte Plates { get; set; } = 4;

    [ClientCall] public partial void DropPlate(byte plate);
    void OnDropPlate(byte plate) => Probe.Write($"{Object.Name}.DropPlate {plate}");

    protected override void OnFire(TestTank? target, Payload aim, string[] words)
    {
        base.OnFire(target, aim, words);
        // Plates falls first, so the first shot sends 3, not 4.
        DropPlate(--Plates);
    }
}
