using System.Reflection;

namespace Game.Presentation.Views;

/// <summary>Says where a <see cref="ScreenView"/> belongs. Whoever shows screens there finds it by that.</summary>
/// <param name="place">Its key's place among the others, from 1. Without a place it has no key: something else leads there.</param>
[AttributeUsage(AttributeTargets.Class)]
public abstract class ScreenAttribute(int place) : Attribute
{
    public int Place => place;

    /// <summary>New ones of all screens that are marked so and have something to show, in the order of their places.</summary>
    public static (TMark Mark, ScreenView Screen)[] Find<TMark>() where TMark : ScreenAttribute =>
    [
        .. from assembly in Application.Current.Content
           from type in assembly.GetTypes()
           where type.IsSubclassOf(typeof(ScreenView))
           let mark = type.GetCustomAttribute<TMark>()
           where mark != null
           orderby mark.Place, type.Name
           let screen = (ScreenView)Activator.CreateInstance(type)!
           where screen.HasContent
           select (mark, screen),
    ];
}
