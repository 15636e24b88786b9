namespace Game.Battlefield.Belongings;

/// <summary>Of wood, twelve metres long, for stirring. It leans on whatever it stands on, and looks to the right.</summary>
[Resource("Belongings/Spoon")]
sealed class Spoon : Belonging<SpoonModel>;
