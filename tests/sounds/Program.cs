// Writes every cue of the game as a file to listen to: dotnet run --project tests/sounds [folder] [part of a name]
using Corvane.Sounds;

var folder = args.ElementAtOrDefault(0) ?? "out/sounds";
var wanted = args.ElementAtOrDefault(1) ?? "";
Directory.CreateDirectory(folder);
App.Start(new AppOptions());
App.Sound.Collect(typeof(GameSettingsData).Assembly);
foreach (var cue in App.Sound.Cues.Where(cue => cue.Name.Contains(wanted)))
{
    var source = new SoundSource { Cue = cue, Group = cue is Song ? SoundGroup.Music : SoundGroup.Effects };
    var player = new SceneObject(cue.Name, source);
    App.Scenes.Add(player);
    cue.Prepare();
    source.Play();
    WaveFile.Write(Path.Combine(folder, cue.Name + ".wav"), cue.Length + 1);
    player.Destroy();
}
