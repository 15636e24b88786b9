namespace Game.Battlefield.Belongings;

/// <summary>Somebody has given up catching moths. It lies so flat that one drives across it.</summary>
[Resource("Belongings/ButterflyNet")]
sealed class ButterflyNet : Belonging<ButterflyNetModel>;
