namespace Corvane.Engine;

/// <summary>Flies the shots: sweeps each along its path and has it meet, one after the other, what it touches there.</summary>
sealed class Shots(Contacts contacts)
{
    readonly List<Body> shots = [];
    readonly List<Collider> near = [];
    readonly List<Meeting> ahead = [];

    public void Add(Body shot)
    {
        if (!shots.Contains(shot)) shots.Add(shot);
    }

    public void SetCourses()
    {
        // The spent ones are let go here, where nobody walks through the list.
        shots.RemoveAll(shot => !shot.IsOn);
        foreach (var shot in shots)
        {
            shot.SetCourse();
            shot.BeginStep();
        }
    }

    public void ShowBetweenSteps(float share)
    {
        foreach (var shot in shots) shot.ShowBetweenSteps(share);
    }

    public void ShowSteps()
    {
        foreach (var shot in shots) shot.ShowStep();
    }

    public void Fly(float seconds)
    {
        var count = shots.Count;
        for (var i = 0; i < count; i++)
        {
            // A hook may have hidden it, or have placed it anew: then it flies on with the next step.
            var shot = shots[i];
            if (shot.IsKinematic || shot.HasJumped) continue;
            shot.SpendForce(seconds);
            if (shot.Velocity != default) Fly(shot, shot.Velocity * seconds);
            shot.EndStep();
        }
    }

    void Fly(Body shot, Vector3 path)
    {
        LookAhead(shot, path);
        var start = shot.Place.Position;
        foreach (var meeting in ahead)
        {
            if (!meeting.IsPossible) continue;
            shot.Place.Position = start + path * meeting.Part;
            shot.SetCourse();
            contacts.Begin(meeting.Shot, meeting.Other);
            if (!shot.IsOn || !shot.IsOnCourse) return;
        }
        shot.Place.Position = start + path;
    }

    void LookAhead(Body shot, Vector3 path)
    {
        ahead.Clear();
        App.Physics.Refresh();
        foreach (var component in shot.Object.Components)
        {
            if (component is not Collider { Number: > 0 } collider) continue;
            near.Clear();
            App.Physics.Gather(collider.Box, path, near);
            foreach (var other in near)
            {
                // What it touches already was told before it set off.
                if (other == collider || !Contacts.MayTouch(collider, other) || collider.Form.Touches(other.Form)) continue;
                if (collider.Form.Sweep(path, other.Form, out var part, out _)) ahead.Add(new Meeting(collider, other, other.Number, part));
            }
        }
        ahead.Sort(Meeting.Compare);
    }

    readonly record struct Meeting(Collider Shot, Collider Other, int Number, float Part)
    {
        public bool IsPossible => Other.Number == Number && Shot.Number > 0;

        public static int Compare(Meeting a, Meeting b) => a.Part != b.Part ? a.Part.CompareTo(b.Part) : a.Number.CompareTo(b.Number);
    }
}
