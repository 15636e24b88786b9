using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>It leads from the cart of the <see cref="StrandedDonkey"/> to the <see cref="LostWheel"/>, past whoever begins.</summary>
[Resource("Props/WheelTrack")]
sealed class WheelTrack : Belonging<WheelTrackModel>;
