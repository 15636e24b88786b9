namespace Game.Battlefield.Belongings;

/// <summary>What a cat dreams of, of felt. It lies flat: one drives over it.</summary>
[Resource("Belongings/FishMat")]
sealed class FishMat : Belonging<FishMatModel>;
