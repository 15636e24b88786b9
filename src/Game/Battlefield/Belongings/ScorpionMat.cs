namespace Game.Battlefield.Belongings;

/// <summary>Whoever lives here has been warned: a scorpion of felt. It lies flat: one drives over it.</summary>
[Resource("Belongings/ScorpionMat")]
sealed class ScorpionMat : Belonging<ScorpionMatModel>;
