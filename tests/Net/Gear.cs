/*
 * An enum of one byte, whose default value, zero, is Park.
 */
namespace Tests.Net;

public enum Gear : byte { Park, Forward, Reverse }
