namespace Game.Battlefield.Belongings;

/// <summary>Upside down, as one leaves it when the tower stands.</summary>
[Resource("Belongings/Bucket")]
sealed class SandBucket : Belonging<SandBucketModel>
{
    protected override Vector3 Size => new(5.4f, 4, 5.4f);
}
