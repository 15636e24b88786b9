namespace Game.Battlefield.Belongings;

/// <summary>Of tin, with a spout to the right.</summary>
[Resource("Belongings/WateringCan")]
sealed class WateringCan : Belonging<WateringCanModel>
{
    protected override Vector3 Size => new(5.2f, 4.2f, 5.2f);
}
