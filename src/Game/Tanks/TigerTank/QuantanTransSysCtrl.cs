using Game.Combat.Skills;

namespace Game.Tanks.TigerTank;

/// <summary>Throws both hoops, lets things leap from one to the other for a while, and calls them back.</summary>
public sealed class QuantanTransSysCtrl : SkillController
{
    /// <summary>Seconds from the throw until things can leap, for which they can, and until the hoops set out for home.</summary>
    public const float Opening = 1.5f, Standing = 8, Closing = 0.5f;

    /// <summary>Seconds that a hoop flies, and stays where it is then.</summary>
    public const float Flight = 1, Stay = Opening - Flight + Standing + Closing;

    Routine? flow;

    /// <summary>Where things go in.</summary>
    public required BurningHoop Near { get; init; }

    /// <summary>Where they come out.</summary>
    public required BurningHoop Far { get; init; }

    public required QuantumTransportSystem quanTransSys { get; init; }

    public void StartQuantanTransportSystem(Vector3 targetPos, Vector3 selfPos)
    {
        flow?.Stop();
        quanTransSys.Close(); // they may still stand elsewhere
        Far.OpenFlyOutSystem(targetPos);
        Near.OpenFlyOutSystem(selfPos);
        flow = Run(Stand());
    }

    IEnumerator<Wait> Stand()
    {
        yield return Wait.Seconds(Opening);
        quanTransSys.Open();
        yield return Wait.Seconds(Standing);
        quanTransSys.Close();
        Near.PutOut();
        Far.PutOut();
    }
}
