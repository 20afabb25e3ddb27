/*
 * Contacts compares the touching pairs of successive steps to pick the phase told to both sides.
 */
namespace Corvane.Engine;

enum ContactPhase { Enter, Stay, Exit }
