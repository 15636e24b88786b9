namespace Game.Battlefield.Belongings;

/// <summary>Round, with the sky on it. It lies flat: one drives over it.</summary>
[Resource("Belongings/NightRug")]
sealed class NightRug : Belonging<NightRugModel>;
