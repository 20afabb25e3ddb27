/*
 * Selects a wait's list and test; NextFrame stays first, being default(Wait).
 */
namespace Corvane.Engine;

enum WaitKind { NextFrame, Seconds, RealSeconds, EndOfFrame, AfterStep, Until, For }
