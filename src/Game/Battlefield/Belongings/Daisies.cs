namespace Game.Battlefield.Belongings;

/// <summary>What the mower has left on a lawn. One drives over them.</summary>
[Resource("Belongings/Daisies")]
sealed class Daisies : Belonging<DaisiesModel>;
