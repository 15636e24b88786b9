namespace Game.Battlefield.Belongings;

/// <summary>Round, with flowers on it. It lies flat: one drives over it.</summary>
[Resource("Belongings/MeadowRug")]
sealed class MeadowRug : Belonging<MeadowRugModel>;
