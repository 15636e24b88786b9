/*
 * Numbers the levels explicitly and with gaps, so a new one fits in without shifting the others; a
 * value left unset is Simple.
 */
namespace Game.Data.Identifiers;

/// <summary>How well a computer player fights.</summary>
public enum BTAILevel
{
    Simple = 0,
    Doorstop = 1,
    Thief = 2,
    Bull = 3,
    Train = 20,

    DodgeFire = 100,
    DodgePVPAI = 101,
    CasualPVPAI = 102,

    Chasing = 200,
    Moth = 201,
    Pursuing = 202,

    Crazy = 300,

    Training0 = 10000,
    Training1 = 10001,
    Training2 = 10002,
}
