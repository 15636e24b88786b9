namespace Game.Battlefield.Belongings;

/// <summary>Spread out on the sand. It lies flat: one drives over it.</summary>
[Resource("Belongings/Towel")]
sealed class BeachTowel : Belonging<BeachTowelModel>;
