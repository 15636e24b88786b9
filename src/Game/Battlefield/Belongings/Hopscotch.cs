namespace Game.Battlefield.Belongings;

/// <summary>Chalk on boards. It leads to the right.</summary>
[Resource("Belongings/Hopscotch")]
sealed class Hopscotch : Belonging<HopscotchModel>;
