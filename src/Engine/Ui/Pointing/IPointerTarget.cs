namespace Engine.Ui.Pointing;

/// <summary>A component that hears of pointers over its rectangle. Implement the interfaces that derive from it;
/// what nobody on an object takes goes to the nearest object above that does.</summary>
public interface IPointerTarget
{
    /// <summary>Where it is felt, in the units of its rectangle: all of that, unless it looks larger or moves away under the finger.</summary>
    Area Reach(UiObject rect) => rect.Area;
}
