namespace Game.Battle.Arenas.GardenPath;

/// <summary>The shade of a marble falls away from the sun, however the marble rolls.</summary>
sealed class RollingShade : VComponent
{
    protected override void OnLateUpdate()
    {
        var toSun = Daylight.Current.ToSun;
        Object.Position = Object.Parent!.Position - toSun with { Y = 0 } * (MarbleModel.Radius / toSun.Y);
        Object.Rotation = Quaternion.Identity;
    }
}
