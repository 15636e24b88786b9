namespace Game.Battlefield.Belongings;

/// <summary>Somebody has lost it in the snow.</summary>
[Resource("Belongings/Mitten")]
sealed class Mitten : Belonging<MittenModel>
{
    protected override Vector3 Size => new(3.4f, 1.4f, 5.6f);
}
