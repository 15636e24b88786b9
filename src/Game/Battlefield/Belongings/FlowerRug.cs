namespace Game.Battlefield.Belongings;

/// <summary>One great flower. It lies flat: one drives over it.</summary>
[Resource("Belongings/FlowerRug")]
sealed class FlowerRug : Belonging<FlowerRugModel>;
