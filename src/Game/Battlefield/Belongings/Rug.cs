namespace Game.Battlefield.Belongings;

/// <summary>Plaited from what was too old to wear. It lies flat: one drives over it.</summary>
[Resource("Belongings/Rug")]
sealed class Rug : Belonging<RugModel>;
