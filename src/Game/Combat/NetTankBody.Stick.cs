namespace Game.Combat;

// How its player steers it.
public partial class NetTankBody
{
    /// <param name="joyDir">As seen on the screen: x to the right and y up. It comes every frame while he steers.</param>
    public virtual void JoyStickMove(Vector2 joyDir) { }

    public virtual void JoyStickStop() { }
}
