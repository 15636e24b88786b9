namespace Game.Battlefield.Belongings;

/// <summary>Chalk on a lawn: where one kicks off, and the way to the goal, which is to the left.</summary>
[Resource("Belongings/Pitch")]
sealed class Pitch : Belonging<PitchModel>;
