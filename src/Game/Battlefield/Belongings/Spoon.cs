namespace Game.Battlefield.Belongings;

/// <summary>Of wood, twelve metres long, for stirring. It points to the right.</summary>
[Resource("Belongings/Spoon")]
sealed class Spoon : Belonging<SpoonModel>
{
    protected override Vector3 Size => new(11, 1, 2);
}
