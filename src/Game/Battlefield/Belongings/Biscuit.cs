namespace Game.Battlefield.Belongings;

/// <summary>Somebody has had one bite.</summary>
[Resource("Belongings/Biscuit")]
sealed class Biscuit : Belonging<BiscuitModel>
{
    protected override Vector3 Size => new(5.6f, 1.2f, 5.6f);
}
