namespace Engine.Ui.Pointing;

/// <summary>A component that hears of pointers over its rectangle. Implement the interfaces that derive from it;
/// what nobody on an object takes goes to the nearest object above that does.</summary>
public interface IPointerTarget;
