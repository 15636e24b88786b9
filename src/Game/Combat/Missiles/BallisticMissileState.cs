namespace Game.Combat.Missiles;

/// <summary>The parts of a ballistic flight, in their order.</summary>
public enum BallisticMissileState
{
    State0_Idle, State1_AccelateUp, State2_GoUp, State3_RotateToHorizontal, State4_GoHorizontal, State5_RotateDown,

    /// <summary>Its motor has ended, and it falls.</summary>
    State6_FreeDown,
}
