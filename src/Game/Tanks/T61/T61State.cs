/*
 * Tells tank and boat apart, and the change between them, during which the turret launches
 * nothing.
 */
namespace Game.Tanks.T61;

public enum T61State { Tank, Transforming, Boat }
